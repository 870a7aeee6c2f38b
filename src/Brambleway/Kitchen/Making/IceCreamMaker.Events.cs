using Engine;
using Vesk.Event;

namespace Brambleway;

public sealed partial class IceCreamMaker
{
    /// <summary>The player picks the ice cream up.</summary>
    public sealed class IceCreamSelectSubject : Subject<IceCreamSelectSubject.Event>
    {
        public readonly record struct Event(Finger Finger);
    }

    /// <summary>The player lets go of the ice cream, perhaps over something that takes it.</summary>
    public sealed class IceCreamSelectUpSubject : Subject<IceCreamSelectUpSubject.Event>
    {
        public readonly record struct Event(Finger Finger, IDragAndDropable? DragAndDropable);
    }

    /// <summary>A piece was put on the ice cream; the amount counts all pieces of its topping.</summary>
    public sealed class AddToppingSubject : Subject<AddToppingSubject.Event>
    {
        public readonly record struct Event(ToppingScriptableDictionary.Key Topping, int TotalAmount);
    }
}
