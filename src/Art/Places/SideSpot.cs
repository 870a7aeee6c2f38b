namespace Art;

/// <summary>Where an animal is at the sides of a place, for landscape windows.</summary>
public sealed record SideSpot(float X, float Y, Movement? Movement = null);
