namespace Bookmaker;

/// <summary>
/// Changes several things in one course of time. Each word takes a thing and its keys, a second and a value each:
/// <c>Fade(lights, (0, 0), (3, 1))</c>. Before its first key a thing is left alone.
/// </summary>
public sealed class Tracks : Clip
{
    private readonly List<(Thing Thing, string Property, (float Second, float Value)[] Keys)> _tracks = [];
    private readonly string _ease;

    internal Tracks(Page page, string name, Ease ease) : base(page, name, null, default)
    {
        _ease = Page.NameOf(ease);
        Extras["timeline"] = new Table { ["timeline"] = new Reference(Write) };
    }

    /// <summary>Changes how well a thing can be seen, from 0 to 1.</summary>
    public Tracks Fade(Thing thing, params (float Second, float Value)[] keys) => Add(thing, "_opacity", 1, keys);

    /// <summary>Moves a thing sideways. The values count from what it stands in, to the right.</summary>
    public Tracks Across(Thing thing, params (float Second, float Value)[] keys) => Add(thing, "position.x", Page.Unit, keys);

    /// <summary>Moves a thing up and down. The values count from what it stands in, upwards.</summary>
    public Tracks Up(Thing thing, params (float Second, float Value)[] keys) => Add(thing, "position.y", Page.Unit, keys);

    /// <summary>Turns a thing. The values are degrees to the left, and 0 is upright.</summary>
    public Tracks Turn(Thing thing, params (float Second, float Value)[] keys) => Add(thing, "rotation.z", MathF.PI / 180, keys);

    /// <summary>Resizes a thing. The value 1 is the size of its drawing.</summary>
    public Tracks Resize(Thing thing, params (float Second, float Value)[] keys) =>
        Add(thing, "scale.x", thing.IsMirrored ? -1 : 1, keys).Add(thing, "scale.y", 1, keys);

    private Tracks Add(Thing thing, string property, float unit, (float Second, float Value)[] keys)
    {
        if (keys.Length == 0 || keys.Zip(keys.Skip(1)).Any(pair => pair.First.Second >= pair.Second.Second))
            throw Page.Fault($"\"{thing.Name}\" needs keys in \"{Name}\" of which each comes after the one before");
        if (property == "_opacity" && thing.IsHidden)
            throw Page.Fault($"\"{thing.Name}\" fades in \"{Name}\", so it can't be Hidden(): let it begin with the value 0");
        _tracks.Add((thing, property, [.. keys.Select(key => (key.Second, key.Value * unit))]));
        return this;
    }

    private Table Write(Page page)
    {
        var things = new Table();
        foreach (var (thing, property, keys) in _tracks)
        {
            var id = Reference.ToPlace(thing).Resolve(page);
            if (things[id] is not Table properties)
                things[id] = properties = [];
            properties[property] = keys.Select(object? (key) => new List<object?> { _ease, key.Second, key.Value }).ToList();
        }
        return things;
    }
}
