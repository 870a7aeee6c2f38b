using Art;

namespace Brambleway;

/// <summary>What an animal does, in which mood, and what it holds.</summary>
public sealed record Activity(Pose Pose, Mood Mood = Mood.Calm, Prop Prop = Prop.Usual);
