/*
 * Binds the shared item object to fence records, adding nothing.
 */
namespace Brambleway;

public sealed class FenceGameObject : ItemGameObject<Fence.Data>;
