using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The photo after a landing, and the ways on from there: another flight, paint, another plane.</summary>
internal static class FlightEnd
{
    /// <summary>The order of the canvas: above the photo, below the corner's button.</summary>
    public const int Order = -9;

    /// <summary>Seconds from the request for a photo until it stands before the child.</summary>
    private const float PhotoStands = 3.6f;

    /// <summary>From the right edge, in pixels.</summary>
    private const float Margin = 55;

    /// <summary>The size of the largest button, in pixels. The middles of the others are below its own.</summary>
    private const float Largest = 280;
    private const float Apart = 0.15f;

    /// <returns>The button for another flight.</returns>
    public static Button AddTo(SceneObject root, PlaneGameSession session)
    {
        var photo = root.Add(PhotoOverlay.Make(from: Color.Parse("#5fb4e0"), to: Color.Parse("#8fd3f4"), "photo-clouds"));
        var ways = root.Add("Ways on", new Canvas { Order = Order });
        ways.Active = false;
        var flyAgain = AddWay("button-fly-again", height: 270, size: Largest, Signals.Get<RaceSceneLoadSignal>().Dispatch);
        AddWay("button-paint-plane", height: -20, size: 220, Paint);
        AddWay("button-other-plane", height: -270, size: 220, session.GoVehicleSelectionScene);
        var photograph = photo.Get<Vehicles.Photograph>()!;
        var breath = flyAgain.SceneObject.Add(new ButtonAnimation { delta = 36 });
        photograph._onShowEvent.Add(() => photograph.Timeout(PhotoStands, () =>
        {
            ways.Active = true;
            breath.Delay(breath.ScaleAnimation, 1);
        }));
        return flyAgain;

        // They come one after the other, the one first that most children want.
        Button AddWay(string drawing, float height, float size, Action go) => ways
            .Add(drawing,
                LayoutRect.At(Alignment.Right, (-Margin - (Largest - size) / 2, height), (size, size)),
                new FigureFrame { Figure = Content.Figure(drawing) },
                new PopInOnEnable { _delay = Apart * ways.Transform.Children.Count })
            .Add(new Button { Clicked = new SceneEvent(UIController.PlayClickSound, go) });
    }

    private static void Paint()
    {
        if (!GlobalSceneManager.IsChangingScenes)
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsPlanes.KeyOf(ConstantsPlanes.garageScene));
    }
}
