/*
 * Builds one star for the plane to collect, with a picture, a trigger, a sound and sparkles. The
 * index in the row picks the note, and every fifth star also cheers the pilot.
 */
using Playhouse.Core;
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A star that the plane takes along.</summary>
internal static class RoadStar
{
    private const float Size = 0.8f;

    private static readonly string[] _notes = ["a", "b", "c", "d", "e"];

    private static readonly Clip _blinks = new("blinks", 5, Scale("eyes", Blinks.At(1.7f, 4.1f))) { Loops = true, StaggersStart = true };

    /// <param name="index">In its row: each sounds higher than the one before, and the pilot is glad of the highest.</param>
    public static SceneObject Make(int index)
    {
        // The index wraps round the five notes: 0 gives a, 4 gives e and 5 gives a again. It must
        // not be negative, since -1 % 5 is -1 and would fail as an array index.
        var note = Content.Sound($"road-star-{_notes[index % _notes.Length]}");
        var picture = Content.Figure("road-star");
        picture.Add(new ClipPlayer { First = _blinks });
        var star = new SceneObject("Road star",
            new StarOnRoad { star = picture, particle = Sparkles() },
            new CircleCollider { Radius = 0.95f, IsTrigger = true },
            new Sound { clip = note },
            new CornerTouchFilter(),
            new TouchReaction { _sound = note },
            picture)
        { Layer = Layers.SkyLife };
        // StarOnRoad holds the emitter, but it also has to be in the scene, so the same one is
        // added as a child here.
        star.Add("Sparkles", star.Get<StarOnRoad>()!.particle!);
        // True for indexes 4, 9, 14 and so on, the stars with the last note.
        if (index % _notes.Length == _notes.Length - 1)
            star.Add(new PlayingHeroAnimationByTrigger { _heroAnimationReaction = new HeroAnimationToObject(HeroAnimationType.Happy) });
        star.Transform.Scale = (Size, Size, 1);
        return star;
    }

    private static ParticleEmitter Sparkles()
    {
        var sparkles = StarPictures.Sparkles(9);
        sparkles.Speed = (1.5f, 4);
        return sparkles;
    }
}
