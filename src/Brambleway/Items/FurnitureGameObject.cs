namespace Brambleway;

public class FurnitureGameObject : ItemGameObject<Furniture.Data>;
