namespace Art;

/// <summary>The moving frames of a puppet. Hands and feet are upright frames at the middle of a paw.</summary>
internal enum Bone
{
    Shadow, Ground, Body, Tail, TailTip, Head, Eyes, Pupils, Muzzle, Lips, NearEar, FarEar,
    NearArm, FarArm, NearLeg, FarLeg, NearHand, FarHand, NearFoot, FarFoot,
}
