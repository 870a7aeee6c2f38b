using System.Numerics;
using Engine;
using Vesk;
using Vesk.Application;

namespace Brambleway;

/// <summary>The scene that lasts as long as the application: clocks and the splash.</summary>
public static class ApplicationScene
{
    /// <summary>Far from everything that other cameras see.</summary>
    private static readonly Vector2 SplashPlace = new(0, 2000);

    public static Scene Open(Container application)
    {
        var camera = new Camera(Layer.Interface) { Order = 100 };
        application.Get<Fonts>();
        var splash = new SplashView(application).Build(camera);

        // Off until play opens: until then the absence stamps are those of the previous session.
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
