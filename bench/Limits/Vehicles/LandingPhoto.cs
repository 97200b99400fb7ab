using Playhouse.Games.Boats;
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;
using Stage;

namespace Bench.Limits;

/// <summary>The boat has arrived, and the photo is taken.</summary>
internal sealed class LandingPhoto : ILimit
{
    private const float BeforeFinish = 25;

    public string Name => "the frame that takes the photo of a boat's trip";
    public double Max => 30;
    public string Unit => "ms";

    public double Measure()
    {
        using var scene = new BoatsScene(ConstantsBoat.BoatsScene);
        scene.SetOut();
        BoatDrag.instance!.Transform.Position = (BoatsManager.instance!._finishPortDistance - BeforeFinish, BoatDrag.instance.yPosition);
        scene.PlayUntil(() => Finish.isFinish);
        scene.Play(8);
        using var screen = new Texture(Photo.Width, Photo.Height);
        scene.LongestFrame = 0;
        scene.PlayUntil(() =>
        {
            // Each frame of a real trip is drawn: the card is warm, and has all drawings.
            Camera.Main!.DrawInto(screen);
            return Photograph.instance!._image.Texture != null;
        });
        return scene.LongestFrame;
    }
}
