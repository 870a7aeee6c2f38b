/*
 * Assembles the play scene in two steps, Build and Show, which Open runs in a row; Prepare can be
 * called between them. Build makes a container on top of the application's, lets the installers
 * supply the objects of one tree, and then binds components of that tree so that others can inject
 * them. The installers add their own bindings last. Show starts the container before the stage
 * receives the tree, and both work on the same container and root.
 */
using System.Numerics;
using Engine;

namespace Brambleway;

/// <summary>
/// Builds the park and its interface from the subsystems' installers. The park lies around (0, 0); the interface camera looks at
/// a region far above it.
/// </summary>
public sealed class PlayScene
{
    /// <summary>Design units across the screen.</summary>
    public const float ScreenWidth = 1124;

    private static readonly Vector2 InterfacePlace = new(0, 1000);

    private readonly Container container;

    private PlayScene(Container container, SceneObject root)
    {
        this.container = container;
        Root = root;
    }

    public SceneObject Root { get; }

    public static Scene Open(Container application) => Build(application).Show();

    /// <summary>Builds the scene from the current saved state; it starts running when it is shown.</summary>
    public static PlayScene Build(Container application)
    {
        application.Get<SpriteCache>().ForgetPacked();
        var container = new Container(application);
        // The order counts: within each part of the tree, the installers' objects follow one
        // another in this sequence, and so do the calls to Bind.
        PlayInstaller[] installers =
        [
            container.Make<UiInstaller>(),
            container.Make<HudInstaller>(),
            container.Make<SettingsInstaller>(),
            container.Make<ServicesInstaller>(),
            container.Make<EffectsInstaller>(),
            container.Make<WorldInstaller>(),
            container.Make<ItemObjectsInstaller>(),
            container.Make<EditorInstaller>(),
            container.Make<MapInstaller>(),
            container.Make<PetsInstaller>(),
            container.Make<WildlifeInstaller>(),
            container.Make<KitchenInstaller>(),
            container.Make<OrderInstaller>(),
            container.Make<ShopInstaller>(),
            container.Make<BoxesInstaller>(),
            container.Make<CostumesInstaller>(),
            container.Make<WeatherInstaller>(),
            container.Make<ProgressionInstaller>(),
            container.Make<PhotoInstaller>(),
            container.Make<GuideInstaller>(),
            container.Make<TutorialInstaller>(),
            container.Make<LinksInstaller>(),
            container.Make<SaveInstaller>(),
            container.Make<OpeningInstaller>(),
            container.Make<ToolsInstaller>(),
        ];
        // The tree has to be complete before anything is bound, because the bindings below are
        // looked up in it.
        var root = BuildTree(installers);
        var play = new PlayBindings(container, root);
        // The cameras share a class, so OnlyOnes leaves them out and they are bound by name. The
        // lookup finds active objects only and throws if one is missing; BuildTree itself makes
        // just UICamera, so MainCamera has to come from an installer.
        play.Found<Camera>("MainCamera").Found<Camera>("UICamera");
        // Hidden windows are searched too. Components are grouped by exact class: a class with one
        // instance is bound here, while one with two is skipped and needs Found or Instance with a
        // name. Adding a second instance of a class therefore removes its automatic binding.
        foreach (var component in OnlyOnes(root))
            container.InstanceOfItsClass(component);
        foreach (var installer in installers)
            installer.Bind(play);
        return new(container, root);
    }

    /// <summary>Requests the pictures of the opening.</summary>
    public void Prepare()
    {
        var stage = container.Get<Stage>();
        // The first sight is computed from the stage's current view, so only what the main camera
        // will show at the start is asked for.
        stage.Prepare(Root, MainCamera.FirstSight(stage.View));
    }

    public Scene Show()
    {
        // Singletons bound with Single are created here, before the tree is shown.
        container.Start();
        return container.Get<Stage>().Show(container, Root);
    }

    /// <summary>The components that are the only one of their class: others inject them.</summary>
    private static IEnumerable<Component> OnlyOnes(SceneObject root) => root.GetBelow<Component>(alsoInactive: true)
        .GroupBy(static component => component.GetType())
        .Where(static kind => !kind.Skip(1).Any())
        .Select(static kind => kind.First());

    private static SceneObject BuildTree(PlayInstaller[] installers)
    {
        var camera = new Camera(Layer.Interface) { Order = 10, Size = 6 };
        // The same element is placed in the tree and handed to GameStarter, which activates it and
        // fades it out. As the last of the windows it lies over the clouds but under the dialogs,
        // and it stays inactive until then.
        var cover = new Fill("StartTransitionImage", Theme.Paper) { Active = false };
        return new SceneObject("Play")
        {
            Children =
            [
                new SceneObject("Park")
                {
                    Children = [.. installers.SelectMany(installer => installer.World)],
                },
                new SceneObject("UICamera") { Position = InterfacePlace, Components = [camera] },
                new SceneObject("Stations")
                {
                    Layer = Layer.Interface,
                    Position = InterfacePlace,
                    Children = [.. installers.SelectMany(installer => installer.Stations)],
                },
                new Layers("Screen")
                {
                    Layer = Layer.Interface,
                    Components = [new Canvas(camera, ScreenWidth) { Order = 20_000, FillsWindow = true }, new Prewarmer()],
                    Children =
                    [
                        new WindowEdges { Components = [new PageEdges()] },
                        new Layers("Hud")
                        {
                            Children =
                            [
                                CommonStatusBar.Build(installers.SelectMany(installer => installer.Status)),
                                new Layers("HudPieces")
                                {
                                    Children = [.. installers.SelectMany(installer => installer.Hud), HudButtons.Build(installers)],
                                },
                            ],
                        },
                        new Layers("Windows") { Children = [.. installers.SelectMany(installer => installer.Windows), cover] },
                        new Layers("Dialogs") { Children = [.. installers.SelectMany(installer => installer.Dialogs)] },
                        new Layers("Messages") { Children = [.. installers.SelectMany(installer => installer.Messages)] },
                    ],
                },

                // Last, because the opening needs what the other components prepare in their first frame.
                new SceneObject("Game") { Components = [new SubScene(), new GameStarter(cover)] },
            ],
        };
    }
}
