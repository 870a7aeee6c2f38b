namespace Brambleway;

/// <summary>
/// An animal that leans on an edge is shown by two views: its body behind the edge, and its paws in front. The grip
/// is the closed toes in front of a cone. A copy shows the whole of an actor that belongs to another view, as a mirror does.
/// </summary>
public enum AnimalPart { Whole, Behind, Front, Grip, Copy, WithoutShadow }
