using Playhouse.Games.Cars;
using Playhouse.Games.Garage;
using Stage;

namespace Bench.Limits;

/// <summary>The driver poses, and his photo is taken.</summary>
internal sealed class RacePhoto : ILimit
{
    public string Name => "the frame that takes the photo of a race";
    public double Max => 30;
    public string Unit => "ms";

    public double Measure()
    {
        using var scene = new RacingScene();
        // Else the car could come before the road, and be set back to where it was.
        TracksGenerator.instance!._finishTrackPiece!.Active = true;
        RacingScene.Car.SceneObject.Transform.Position = (8 * RoadPiece.Length + 10, 4);
        scene.PlayUntil(() => EndOfRace.instance is { isFinished: true });
        scene.Play(4);
        // In a real race, the screen has brought all drawings to the graphics card.
        using (var screen = new Texture(Photo.Width, Photo.Height))
            Camera.Main!.DrawInto(screen);
        scene.Frame();
        scene.LongestFrame = 0;
        scene.PlayUntil(() => EndOfRace.instance!._screenShotImage.Texture != null);
        return scene.LongestFrame;
    }
}
