using Vesk.Event;

namespace Brambleway;

/// <summary>Requests to open a breed's profile, closet or info; the matching window subscribes.</summary>
public static class BreedRequests
{
    /// <summary>Asks for the breed's profile in the album, with or without the focus animation.</summary>
    public sealed class ProfileSubject : Subject<ProfileSubject.Event>
    {
        public readonly record struct Event(BreedScriptableDictionary.Key Breed, bool Focus);
    }

    /// <summary>Asks for the closet of the breed.</summary>
    public sealed class ClosetSubject : Subject<BreedScriptableDictionary.Key>;

    /// <summary>Asks for the breed's info pop-up; an unknown breed is shown as a silhouette with a question mark.</summary>
    public sealed class InfoSubject : Subject<InfoSubject.Event>
    {
        public readonly record struct Event(BreedScriptableDictionary.Key Breed, bool IsKnown);
    }
}
