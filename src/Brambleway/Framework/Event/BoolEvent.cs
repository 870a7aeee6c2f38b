namespace Vesk;

/// <summary>The callbacks of a request that succeeds or fails.</summary>
public delegate void BoolEvent(bool isSuccess);
