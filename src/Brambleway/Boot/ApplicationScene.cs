using System.Numerics;
using Engine;
using Vesk;
using Vesk.Application;

namespace Brambleway;

/// <summary>What lives as long as the game, beside whatever scene is open: clocks, and the splash that covers everything.</summary>
public static class ApplicationScene
{
    /// <summary>Far from everything that other cameras see.</summary>
    private static readonly Vector2 SplashPlace = new(0, 2000);

    public static Scene Open(Container application)
    {
        var camera = new Camera(Layer.Interface) { Order = 100 };
        application.Get<Fonts>();
        var splash = new SplashView(application).Build(camera);

        // Until play has opened there is nothing to return to, and the stamps are those of the last game.
        application.Get<ResumeLoadNotifier>().On = false;
        return application.Get<Stage>().Show(application, new SceneObject("Application")
        {
            Children =
            [
                .. FrameworkInstaller.Build(application),
                .. ServicesInstaller.Build(application),
                new SceneObject("ResumeLoader") { Components = [new ResumeLoader()] },
                new SceneObject("Splash")
                {
                    Layer = Layer.Interface,
                    Position = SplashPlace,
                    Components = [camera],
                    Children = [splash],
                },
            ],
        });
    }
}
