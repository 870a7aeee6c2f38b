namespace Player;

/// <summary>A tap did not reach the object that it aimed at.</summary>
public sealed class CoveredException(string path) : Exception($"Something covers {path}.");
