namespace Vesk.UI;

/// <summary>Shows details of something that the player has tapped. It opens at once, over any other overlay.</summary>
public abstract class StackablePopUp : ModalOverlay;
