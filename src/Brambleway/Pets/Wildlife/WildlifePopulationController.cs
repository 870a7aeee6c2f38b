/*
 * Starts the areas when the game starts and again at the welcome message of the tutorial, and
 * draws the amounts for their waves. While StartAreas runs, areas call back for an amount, and
 * GetGenAmount counts the animals showing at that moment, including those of areas started just
 * before.
 */
using System.Runtime.InteropServices;
using Engine;
using Vesk.Tutorial;

namespace Brambleway;

/// <summary>Starts the areas, and tells them how many animals to show: the fewer there are in all areas, the more come.</summary>
public sealed class WildlifePopulationController : Component
{
    [Inject] private readonly Settings settings = null!;
    [Inject] private readonly Random random = null!;
    [Inject] private readonly WildlifeList animals = null!;
    [Inject] private readonly WildlifeAreaList areas = null!;
    [Inject] private readonly GameStarter.StartGameSubject startGameSubject = null!;
    [Inject] private readonly TutorialManager.ChangeSubject tutorialChangeSubject = null!;

    public int GetGenAmount()
    {
        // With the default settings, 0 to 3 animals showing give 2 or 3 new ones, 4 to 7 give 2,
        // and 8 or more give 1 or 2.
        var showing = animals.ShowingCount;
        if (showing < settings.Less)
            return GetLessGenAmount();
        return showing < settings.Crowd ? GetUsualGenAmount() : GetCrowdGenAmount();
    }

    public int GetLessGenAmount() => Draw(settings.GenLess);

    public int GetUsualGenAmount() => Draw(settings.GenUsual);

    public int GetCrowdGenAmount() => Draw(settings.GenCrowd);

    protected override void Created()
    {
        Own(startGameSubject.Stream.Subscribe(_ => StartAreas()));
        Own(tutorialChangeSubject.Stream.Where(step => step == TutorialManager.Tutorial.WelcomeMessage).Subscribe(_ => StartAreas()));
    }

    /// <summary>
    /// Next excludes its upper bound, hence the + 1: the range (2, 3) calls Next(2, 4).
    /// </summary>
    private int Draw((int Least, int Most) range) => random.Next(range.Least, range.Most + 1);

    /// <summary>In a random order, since areas that start later get fewer animals.</summary>
    private void StartAreas()
    {
        // Shuffles the shared list itself, not a copy, so nothing may rely on its order. No area
        // may be added until the loop below is over.
        random.Shuffle(CollectionsMarshal.AsSpan(areas.All));
        foreach (var area in areas.All)
            area.OnStart();
    }

    /// <summary>The ranges include both ends.</summary>
    public sealed record Settings
    {
        public int Less { get; init; } = 4;

        public int Crowd { get; init; } = 8;

        public (int Least, int Most) GenLess { get; init; } = (2, 3);

        public (int Least, int Most) GenUsual { get; init; } = (2, 2);

        public (int Least, int Most) GenCrowd { get; init; } = (1, 2);
    }
}
