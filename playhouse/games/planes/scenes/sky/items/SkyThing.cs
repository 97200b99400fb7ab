using Playhouse.Core;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Builds what hangs in the sky: its drawing moves, fingers feel it, and the plane flies into it.</summary>
internal static class SkyThing
{
    // The plane flies between the two halves of a ring.
    public const int Behind = 150;
    public const int Before = 250;

    private const string SparksName = "Sparks";

    private static ParticleEmitter Sparks => Scenes.Active.Root.Child(SparksName)!.Get<ParticleEmitter>()!;

    /// <summary>Adds the sparks that all things in the sky share.</summary>
    public static void AddSparks(SceneObject root)
    {
        var sparks = Sparkle.Stars();
        sparks.Loops = false;
        sparks.Speed = (2, 7);
        sparks.Size = (0.9f, 1.8f);
        sparks.Order = Before;
        root.Add(SparksName, sparks);
    }

    /// <param name="size">Of what the plane feels.</param>
    /// <param name="machine">Its triggers are named as <see cref="SpawnItem.triggerName"/> says.</param>
    public static SceneObject Make(string drawing, Vector2 size, AnimatorMachine machine, float scale = 1)
    {
        var thing = new SceneObject(drawing, new SortingGroup { Order = Behind }, new BoxCollider { Size = size, IsTrigger = true });
        thing.Steers();
        thing.Add(Draw(drawing, machine, scale));
        return thing;
    }

    public static SceneObject Draw(string drawing, AnimatorMachine machine, float scale = 1)
    {
        var figure = Content.Figure(drawing, scale);
        figure.Name = "Drawing";
        figure.SetLayerBelow(Layers.SkyThings);
        figure.Add(new Animator(machine));
        return figure;
    }

    /// <summary>A finger that comes down on it steers the plane to it as well.</summary>
    public static void Steers(this SceneObject thing) => (thing.Tag, thing.Layer) = (ConstantsPlanes.farRaycastPlane, Layers.SkyToys);

    /// <summary>It answers whatever touches it.</summary>
    /// <param name="mood">Null if it moves the pilot in a way of its own.</param>
    public static SkyToy AnswersHits(this SceneObject thing, HeroAnimationType? mood, params ReadOnlySpan<string> sounds)
    {
        var clips = new SoundClip[sounds.Length];
        for (var i = 0; i < clips.Length; i++)
            clips[i] = Content.Sound(sounds[i]);
        return thing.Add(new SkyToy
        {
            _sounds = clips,
            _sparks = Sparks,
            delayTouching = 0.4f,
            heroAnimationReaction = mood is { } reaction ? new HeroAnimationToObject(reaction) : null,
        });
    }
}
