namespace Vesk.UI;

/// <summary>Tells about a thing that the player has tapped. It comes at once, over whatever is open.</summary>
public abstract class StackablePopUp : ModalOverlay;
