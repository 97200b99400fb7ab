using System.Runtime.CompilerServices;
using Playhouse.Gameplay;
using Stage;

namespace Director;

/// <summary>What the running app has at one moment, counted by kind and name, to be held against another moment.</summary>
public sealed class Census
{
    private readonly Dictionary<string, int> _counts = [];

    /// <summary>The counts by their names, such as "sound" or "object Services".</summary>
    public IReadOnlyDictionary<string, int> Counts => _counts;

    /// <summary>The packs that are loaded.</summary>
    public static IEnumerable<string> Packs => new HeapWalk(Host.Current).Found.OfType<PackSlot>().Select(slot => slot.Name);

    /// <summary>Every single thing that the app can reach now.</summary>
    public static IReadOnlySet<object> Held => new HashSet<object>(new HeapWalk(Host.Current).Found, ReferenceEqualityComparer.Instance);

    /// <summary>What the graphics card holds, but for the white pixel and the letters: both come when they are first needed.</summary>
    public static IEnumerable<string> Textures => new HeapWalk(Host.Current).Found.OfType<Texture>()
        .Where(texture => texture is { DeviceId: not 0, Width: > 1 } && !texture.Name.StartsWith("glyphs", StringComparison.Ordinal))
        .Select(texture => texture.Name);

    /// <summary>What a child would notice: sounds, the objects at the top of all scenes, and what is switched off.</summary>
    public static Census OfSurface()
    {
        var census = new Census();
        foreach (var source in Scenes.FindAll<SoundSource>().Where(source => source.IsPlaying))
            census.Count($"sound from {source.SceneObject.Name}");
        census.Count("sound", Host.Current.Mixer.VoiceCount);
        foreach (var top in Scenes.Present.Append(Scenes.Permanent).SelectMany(scene => scene.Root.Transform.Children))
            census.Count($"object {top.SceneObject.Name}");
        census.CountSwitches();
        return census;
    }

    /// <summary>
    /// Counts everything, also what is held unseen. A living scene would change it from frame to frame: take it in an empty one.
    /// </summary>
    public static Census OfEverything()
    {
        var census = OfSurface();
        census.CountHeld(static _ => true);
        return census;
    }

    /// <summary>What one scene can switch off, or turn down, for all others.</summary>
    public static Census OfSwitches()
    {
        var census = new Census();
        census.CountSwitches();
        return census;
    }

    /// <summary>What is still there of all that an earlier scene could reach. Content and mere functions serve any scene.</summary>
    /// <param name="before">The <see cref="Held"/> of that time.</param>
    public static Census OfRest(IReadOnlySet<object> before)
    {
        var census = new Census();
        census.CountHeld(thing => thing is not (Texture or PackSlot or Delegate) && before.Contains(thing));
        return census;
    }

    /// <summary>What is alike at each visit to a scene, whatever was dealt: sounds that go on everywhere, cameras, what answers.</summary>
    public static Census OfVisit()
    {
        var census = new Census();
        census.Count("endless sound",
            Scenes.FindAll<SoundSource>().Count(source => source is { Loops: true, IsPlaying: true, Reach: float.PositiveInfinity }));
        census.Count("camera", Scenes.FindAll<Camera>().Count);
        var answering = Scenes.FindAll<IPointerHandler>().Where(handler => ((Component)handler).Enabled);
        foreach (var kind in answering.Select(handler => handler.GetType()).Distinct())
            census.Count($"{kind.Name} that takes a finger");
        census.CountSwitches();
        return census;
    }

    /// <summary>A line for each thing that there is more of than before.</summary>
    public IEnumerable<string> Beyond(Census before) =>
        from entry in _counts
        let earlier = before._counts.GetValueOrDefault(entry.Key)
        where entry.Value > earlier
        select $"{entry.Key} ({earlier} -> {entry.Value})";

    private static string? NameOf(object thing, HeapWalk heap) => thing switch
    {
        SceneItem { IsGone: true } => $"destroyed {thing.GetType().Name}, held by {heap.WayTo(thing)}",
        SceneObject living => $"living {living.Name}",
        Voice { Ended: false } voice => $"sound of {voice.Name}",
        DelayedCall { Pending: true } delay => $"timer of {delay.Owner.GetType().Name}",
        Tween { IsRunning: true } => $"tween, held by {heap.WayTo(thing)}",
        Coroutine { IsRunning: true } => $"routine, held by {heap.WayTo(thing)}",
        IAsyncStateMachine => $"task {thing.GetType().FullName}",
        // Not the solver's, which listens to itself from the first body on.
        Delegate { HasSingleTarget: true, Method: { DeclaringType: { } type } method }
            when HeapWalk.IsOurs(type) && type.Assembly != typeof(Host).Assembly =>
            $"listener {type.FullName}.{method.Name}",
        PackSlot slot => $"pack {slot.Name}",
        // The engine's white pixel and its letters stay for all scenes.
        Texture { DeviceId: not 0, Width: > 1 } texture when !heap.WayTo(thing).Contains(nameof(GlyphAtlas)) =>
            $"texture {texture.Name}, held by {heap.WayTo(thing)}",
        _ => null,
    };

    private void CountHeld(Predicate<object> isMeant)
    {
        var heap = new HeapWalk(Host.Current);
        foreach (var thing in heap.Found)
            if (isMeant(thing) && NameOf(thing, heap) is { } name)
                Count(name);
    }

    private void CountSwitches()
    {
        Count("pointers switched off", Pointers.Enabled ? 0 : 1);
        Count("gestures switched off", Gestures.Enabled && Gestures.UiBlocksGestures && Gestures.Layers == ObjectLayers.Everything ? 0 : 1);
        Count($"drag threshold of {Pointers.DragThreshold}");
        Count($"taps that slip by {Pointers.TapSlip}");
        Count($"time scale of {Clock.Scale}");
        Count("picker", Pointers.Pickers.Count);
        Count($"music at {Music.Group.Volume} dB");
    }

    private void Count(string name, int count = 1) => _counts[name] = _counts.GetValueOrDefault(name) + count;
}
