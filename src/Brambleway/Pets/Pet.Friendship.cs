namespace Brambleway;

/// <content>Friendship, and the levels that pets reach by it.</content>
public sealed partial class Pet
{
    private readonly LevelSteps levels = new(balance.PetFriendship);

    public int GetPetLevel(Data record) => levels.LevelAt(record.Friendship);

    public bool IsMaxLevel(Data record) => GetPetLevel(record) >= balance.PetMaxLevel;

    public bool IsAllMaxLevel() => all.TrueForAll(IsMaxLevel);

    public int GetFriendshipMax() => levels.Total;

    /// <summary>The friendship at which the next level begins.</summary>
    public int GetRequiredAccFriendship(Data record) => levels.EndOf(GetPetLevel(record));

    /// <summary>What is missing to the next level.</summary>
    public int GetRequiredFriendship(Data record) => levels.MissingIn(GetPetLevel(record), record.Friendship);

    /// <summary>The share of the current level that is earned; 0 at the top.</summary>
    public float LevelFriendshipRate(Data record) => levels.ShareOf(GetPetLevel(record), record.Friendship);

    /// <summary>For an ice cream that was eaten.</summary>
    public void Feed(Data record, int hearts)
    {
        record.Hunger = Math.Max(record.Hunger - 1, 0);
        Save(record);
        AddFriendship(record, hearts);
    }

    public void AddFriendship(Data record, int points)
    {
        if (IsMaxLevel(record))
            return;
        var from = GetPetLevel(record);
        record.Friendship = Math.Min(record.Friendship + points, GetFriendshipMax());
        Save(record);
        if (GetPetLevel(record) is var to && to != from)
            levelUpSubject.Publish(new(record, from, to));
    }
}
