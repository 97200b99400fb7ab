/*
 * Builds two cameras that keep the plane company and show a photo of it. MakeCamera makes the
 * common body, PaperOf puts an empty sprite on the drawing's "picture" part, and a photo component
 * receives that sprite. Both machines come from Showing, where Hit leads from rest to the showing
 * clip. The winged camera leaves the photo to its component, while the mole's hit callback asks
 * for it and makes the pilot blush.
 */
using Playhouse.Games.Vehicles;
using static Playhouse.Games.Planes.SkyClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>Who takes a picture of the plane, and shows it.</summary>
internal static class Cameras
{
    public static SpawnItem Winged => new(new Template("camera-wings", MakeWinged)) { triggerName = Hit };

    public static SpawnItem Mole => new(new Template("camera-tripod", MakeMole)) { triggerName = Hit };

    /// <summary>
    /// Both clips have the picture at 1.7 when the showing begins, so it does not jump; it waits
    /// until 0.3 seconds and is down at 0.9. The beat of the wings is repeated in the second clip,
    /// or they would stop there.
    /// </summary>
    private static AnimatorMachine WingedMoves { get; } = Showing(
        Rest(0.6f, Bobs(0.6f, 0.06f), Sways("wing-left", 0.6f, 16), Sways("wing-right", 0.6f, -16), Lift("picture", (0, 1.7f))),
        new Clip("shows", 0.9f, Lift("picture", (0, 1.7f), (0.3f, 1.7f), (0.9f, 0)), Squeezes("pupil"),
            Sways("wing-left", 0.6f, 16), Sways("wing-right", 0.6f, -16)));

    /// <summary>
    /// Scale 0 hides the picture at rest. When shown it stays hidden until 0.3 seconds, overshoots
    /// to 1.15 at 0.6 and settles at 1 by 0.75.
    /// </summary>
    private static AnimatorMachine MoleMoves { get; } = Showing(
        Rest(3, Bobs(3, 0.08f), Sways("cloth", 3, 2), Scale("picture", (0, 0)), Blinks(1.4f)),
        new Clip("shows", 1.2f, Squeezes("cloth"), Cheers(9), Shakes("arm", 20),
            Scale("picture", (0, 0), (0.3f, 0), (0.6f, 1.15f), (0.75f, 1))));

    /// <summary>
    /// Shows has no way out, so the picture stays in view and a further Hit changes nothing.
    /// ReactingToHits is the one for things that answer again and again.
    /// </summary>
    private static AnimatorMachine Showing(Clip rest, Clip shows) => new()
    {
        Parameters = [Parameter.Trigger(Hit)],
        States = [new("Rest", rest) { Transitions = [new("Shows", Hit)] }, new("Shows", shows)],
    };

    private static SceneObject MakeWinged()
    {
        // The scale shrinks the drawing alone. The size is that of the trigger as it stands, so
        // adjust it too if the scale changes.
        var camera = MakeCamera("camera-wings", (2.4f, 2.2f), WingedMoves, scale: 0.85f);
        camera.Add(new PolaroidPhoto { imageSprite = PaperOf(camera), _frame = 1.28f });
        camera.AnswersHits(HeroAnimationType.Happy, "photo-fly-by");
        camera.Add(new PlaneEscort { _place = (4.4f, 1.2f), _seconds = 3.4f, _scale = 1.4f });
        return camera;
    }

    private static SceneObject MakeMole()
    {
        var camera = MakeCamera("camera-tripod", (2.6f, 3), MoleMoves, scale: 0.75f);
        var polaroid = camera.Add(new PolaroidPhotoNew { _imageSprite = PaperOf(camera), _frame = 2 });
        // The mood is null because the callback moves the pilot itself, with Blush. Without a
        // HeroPlanes instance the blush is left out, but the photo is still taken.
        camera.AnswersHits(mood: null, "mole-smile", "camera-curious")._onHit.Add(() =>
        {
            polaroid.TakePolaroidPhoto();
            HeroPlanes.instance?.SetHeroTrigger(PilotStateMachine.Blush);
        });
        camera.Add(new PlaneEscort { _place = (4.8f, 0.7f), _seconds = 3.4f });
        return camera;
    }

    /// <summary>While it flies along, its picture is before all that it comes past.</summary>
    private static SceneObject MakeCamera(string drawing, Vector2 size, AnimatorMachine machine, float scale)
    {
        var camera = SkyThing.Make(drawing, size, machine, scale);
        // Gives 151: before the things at 150, and still behind the front half of a ring at 250.
        camera.Get<SortingGroup>()!.Order = SkyThing.Behind + 1;
        return camera;
    }

    /// <summary>
    /// Adds a new "Photo" at each call, so call it once for each camera. The drawing must have a
    /// part named "picture".
    /// </summary>
    private static SpriteRenderer PaperOf(SceneObject camera) =>
        camera.GetBelow<Figure>(Search.All)!.Part("picture").Add("Photo", new SpriteRenderer()).Get<SpriteRenderer>()!;
}
