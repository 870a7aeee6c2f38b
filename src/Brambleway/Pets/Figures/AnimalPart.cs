namespace Brambleway;

/// <summary>An animal that leans on an edge is shown by two views: its body behind the edge, and its paws in front.</summary>
public enum AnimalPart { Whole, Behind, Front }
