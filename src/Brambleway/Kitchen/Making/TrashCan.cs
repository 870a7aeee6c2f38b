using Vesk.UI;

namespace Brambleway;

/// <summary>Takes failed ice creams until it is full.</summary>
public sealed partial class TrashCan : UpdatableUIView
{
}
