/*
 * Checks which things a tap selects, deselects or clicks, in the park and in the editor. The
 * constructor opens the play scene, puts a bench and a mute lamp into it and writes each selection
 * to the log as "+name" and each deselection as "-name". Tests then tap through the camera of
 * TouchSelect and compare the whole log, the sounds played or the depth of a sprite. Publishing a
 * TransitSubject is how a test gets from the park's rules, with one selection at a time, to those
 * of the editor, where several things stay selected.
 */
using System.Numerics;
using Engine;
using Player;
using R3;
using Vesk.Event;
using Vesk.Touch;

namespace Brambleway.Tests;

/// <summary>Three things in the park: a bench and a lamp side by side, and a leaf over the bench.</summary>
public sealed class SelectionTests : IDisposable
{
    private readonly ScenePlayer play = new();
    private readonly List<string> log = [];
    private readonly SceneObject park;

    public SelectionTests()
    {
        PlayScene.Open(play.Application);
        park = play.Find("Park");
        Put("Bench", new Thing(), new(-3, 0));
        // Being mute, the lamp lets a test tell that a sound came from the bench.
        Put("Lamp", new Thing { IsMute = true }, new(3, 0));
        play.Get<SelectSubject>().Stream.Subscribe(chosen => log.Add("+" + chosen.Obj.Name));
        play.Get<DeselectSubject>().Stream.Subscribe(left => log.Add("-" + left.Obj.Name));
        play.Wait(seconds: 1.5);
        // Drops the sounds of the opening, because tests compare the whole list.
        play.Audio.Played.Clear();
    }

    [Fact]
    public void In_the_park_one_thing_at_a_time_stays_selected()
    {
        Tap("Bench");
        // In the park a selected thing keeps its depth; in the editor it would move to
        // TouchFrontZ.
        Assert.Equal(0, DepthOf("Bench"));
        Tap("Lamp");
        // This pixel shows bare ground, and a tap there ends the lamp's selection.
        play.TapAt(new(270, 100));

        Assert.Equal(["+Bench", "-Bench", "+Lamp", "-Lamp"], log);
        Assert.Equal(["button_click"], play.Audio.Played);
    }

    [Fact]
    public void Things_that_are_selected_together_make_one_sound()
    {
        Put("Chair", new Thing(), new(0, 3));
        // Both are selected before the next frame, and neither is mute, so two sounds would be
        // heard if they were not joined.
        foreach (var name in new[] { "Bench", "Chair" })
            park.Find(name).Get<Thing>().ForceSelect();
        play.Step();
        Assert.Equal(["button_click"], play.Audio.Played);
    }

    [Fact]
    public void The_mouse_is_over_something_clickable_at_buttons_and_things_but_not_on_the_ground()
    {
        play.Paint();
        Vector2[] pixels = [PixelOf("EditButton"), PixelOf("Bench/Sprite"), new(270, 100)];
        Assert.Equal([true, true, false], pixels.Select(play.ShowsHandAt));

        play.Get<TipJarDialog>().Show();
        play.Wait(seconds: .5);
        // The same three pixels are asked again: under an open dialog even the button and the
        // bench no longer count.
        Assert.Equal([false, false, false], pixels.Select(play.ShowsHandAt));
        Assert.True(play.ShowsHandAt(PixelOf("TipJarDialog/Container/Close")));

        Vector2 PixelOf(string path) => play.PixelOf(play.Find(path).Get<HitArea>());
    }

    [Fact]
    public void Leaving_for_another_place_ends_the_selection()
    {
        Tap("Bench");
        play.Get<Areas>().Move(Areas.Id.Fountain);
        // No frame is stepped after Move, so the deselection has to happen within that call.
        Assert.Equal(["+Bench", "-Bench"], log);
    }

    [Fact]
    public void The_ball_bounces_four_times_and_deselects_itself()
    {
        play.Paint();
        play.Tap("BasketBall/Ball/Sprite");
        play.Wait(seconds: 2);
        Assert.Equal(4, play.Audio.Played.Count(static sound => sound == "basket_ball_bounce"));
        Assert.Equal(["+BasketBall", "-BasketBall"], log);

        // In the editor it would count as a selected piece.
        var ball = play.PixelOf(play.Find("BasketBall/Ball/Sprite").Get<HitArea>());
        Assert.True(play.ShowsHandAt(ball));
        play.Get<BaseEditor.TransitSubject>().Publish(new());
        // Asked without a step in between: the answer must change as soon as the editor is
        // entered.
        Assert.False(play.ShowsHandAt(ball));
    }

    [Fact]
    public void In_the_editor_taps_add_and_remove_and_bring_to_the_front()
    {
        play.Get<BaseEditor.TransitSubject>().Publish(new());
        Tap("Bench");
        Tap("Lamp");
        Assert.Equal(Selectable.TouchFrontZ, DepthOf("Bench"));
        // A second tap on a selected thing removes it and gives it back its depth of 0, while the
        // lamp stays selected.
        Tap("Bench");
        Assert.Equal(0, DepthOf("Bench"));
        // Switching a selected thing off deselects it too, which accounts for the last "-Lamp".
        play.Find("Lamp").Active = false;

        Assert.Equal(["+Bench", "+Lamp", "-Bench", "-Lamp"], log);
    }

    [Fact]
    public void A_click_is_no_selection_and_the_nearest_takes_it()
    {
        var leaf = new Clickable { OnClickComplete = () => log.Add("click") };
        // Lies exactly over the bench, and the lower depth of -1 makes it the nearer one, so it
        // gets the tap first.
        Put("Leaf", leaf, new(-3, 0), depth: -1);
        play.Step(2);
        Tap("Leaf");
        // Keeps the two taps apart, so that they count as two clicks.
        play.Wait(seconds: 1);
        Tap("Leaf");
        Assert.Equal(["click", "click"], log);

        // A locked thing does not swallow the tap: it goes on to the bench behind it.
        leaf.IsLock = true;
        Tap("Leaf");
        Assert.Equal("+Bench", log[^1]);
    }

    [Fact]
    public void The_status_bar_covers_what_lies_behind_it()
    {
        var bar = (Element)play.Find("ExpProgressBar");
        // A point in the bar goes from the element's own space to the world, through the canvas's
        // camera to a pixel, and through the camera of TouchSelect back into the park. The fence
        // put there lies right behind the bar, and a tap on it hits that same pixel.
        var medal = Vector2.Transform(new(bar.Area.Left + 58, bar.Area.Middle.Y), bar.ToWorld);
        var pixel = bar.GetAbove<Canvas>()!.Camera!.WorldToWindow(medal);
        Put("Fence", new Thing(), play.Get<TouchSelect>().Camera.WindowToWorld(pixel));
        play.Step(2);
        Tap("Fence");
        Assert.Empty(log);
    }

    [Fact]
    public void What_is_locked_or_out_of_sight_cannot_be_touched()
    {
        var bench = play.Find("Bench").Get<Thing>();
        bench.IsLock = true;
        Tap("Bench");
        // Unlocked before it is moved, so that the lock cannot be what disables the collider.
        bench.IsLock = false;
        bench.Object.Position = new(500, 0);
        play.Step(2);
        Assert.False(bench.GetTouchCollider().IsEnabled);
        Assert.Empty(log);
    }

    public void Dispose() => play.Dispose();

    /// <summary>
    /// Builds an object that holds the component, with a child "Sprite" that carries picture, touch
    /// area and depth. The area reaches 1 to each side: the bench at -3 covers -4 to -2 and the
    /// lamp at 3 covers 2 to 4, so their taps cannot be confused.
    /// </summary>
    private void Put(string name, Component thing, Vector2 place, float depth = 0)
    {
        var sprite = play.Stage.SpriteCache.Get("Test", Art.Trees.Bush(Art.Tone.Leaf, Art.Tone.Rose, seed: 1).Render, 1f / 80);
        park.Add(new SceneObject(name)
        {
            Position = place,
            Components = [thing],
            Children =
            [
                new("Sprite")
                {
                    Depth = depth,
                    Components = [new Picture(sprite), new HitArea(new(-1, -1), new(1, -1), new(1, 1), new(-1, 1)), new TouchSelectable()],
                },
            ],
        });
    }

    private void Tap(string name) =>
        play.TapAt(play.Get<TouchSelect>().Camera.WorldToWindow(play.Find(name).WorldPosition));

    /// <summary>
    /// Reads the child that Put gave its depth to, not the object that holds the selectable
    /// component.
    /// </summary>
    private float DepthOf(string name) => play.Find($"{name}/Sprite").Depth;

    private sealed class Thing : Selectable;
}
