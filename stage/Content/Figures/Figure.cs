namespace Stage;

/// <summary>Sits on a drawn figure and knows its parts: changes expressions, puts hats on, lets it fade.</summary>
public sealed class Figure : Component
{
    private float _alpha = 1;

    public FigureData? Data { get; internal set; }

    /// <summary>Opacity of all that the figure shows and wears, from 0 to 1.</summary>
    [NotCopied]
    public float Alpha
    {
        get => _alpha;
        set
        {
            _alpha = value;
            Fade(SceneObject, value);
        }
    }

    /// <summary>A new figure, asleep until it is added to a scene.</summary>
    public static SceneObject Make(FigureData data, float scale = 1)
    {
        var made = new SceneObject[data.Parts.Count];
        for (var i = 0; i < made.Length; i++)
        {
            var part = data.Parts[i];
            made[i] = new SceneObject(part.Name) { Active = !part.Hidden };
            made[i].Transform.LocalPosition = part.Position;
            if (part.Sprite != null)
                made[i].Add(new SpriteRenderer { Sprite = part.Sprite });
            if (part.Parent >= 0)
                made[part.Parent].Add(made[i]);
        }
        made[0].Transform.Scale = new Vector3(scale, scale, 1);
        made[0].Add(new Figure { Data = data });
        return made[0];
    }

    internal override void Enter() => SceneObject.Host.Painter.Sorting.Figures.Add(this);

    internal override void Leave() => SceneObject.Host.Painter.Sorting.Figures.Remove(this);

    /// <summary>"mouth.open" shows this variant in all places called "mouth" that have it. False when none has.</summary>
    public bool Show(string variant)
    {
        var dot = variant.IndexOf('.');
        return dot > 0 && Show(SceneObject, variant, variant.AsSpan(0, dot));
    }

    /// <summary>The variant that a place shows, as in "mouth.open"; null when it shows none.</summary>
    public string? Shown(string place) => Shown(SceneObject, place);

    /// <summary>
    /// A part by its name or path, as in "head" or "head/eye-left". For one that isn't drawn there is a line in the log and
    /// an empty part, so that the rest of the scene still stands.
    /// </summary>
    public SceneObject Part(string name)
    {
        if (FindPart(name) is { } found)
            return found;
        // That the whole drawing is missing was told already.
        if (Data != SceneObject.Host.Content.Names.Placeholders.Figure)
            Log.Error($"\"{SceneObject.Path}\" has no part called \"{name}\"");
        return SceneObject.Add(name);
    }

    /// <summary>Puts a hat on, or a driver into a seat: it stands in the place with its first part's pivot.</summary>
    public void Put(string place, SceneObject thing)
    {
        if (FindPart(place) is not { } found)
        {
            Log.Error($"\"{SceneObject.Path}\" has no place called \"{place}\" for \"{thing.Name}\"");
            return;
        }
        var foot = thing.Get<Figure>()?.Data?.Foot ?? default;
        thing.SetParent(found, Keep.Local);
        thing.Transform.LocalPosition = -(thing.Transform.LocalRotation * Vector3.Scale(foot, thing.Transform.Scale));
    }

    /// <summary>Lets it glide into the place from where it is seen. There it stands upright, as large as it was drawn.</summary>
    public Tween Put(string place, SceneObject thing, float seconds)
    {
        var moved = thing.Transform;
        var (position, rotation, scale) = (moved.Position, moved.Rotation, moved.WorldScale);
        (moved.LocalRotation, moved.Scale) = (Quaternion.Identity, Vector3.One);
        Put(place, thing);
        var goal = moved.LocalPosition;
        moved.SetWorld(position, rotation, scale);
        position = moved.LocalPosition;
        rotation = moved.LocalRotation;
        scale = moved.Scale;
        return Tweens.To(moved, static _ => 0f, (moved, share) =>
        {
            moved.LocalPosition = Calc.LerpUnclamped(position, goal, share);
            moved.LocalRotation = Quaternion.Slerp(rotation, Quaternion.Identity, share);
            moved.Scale = Calc.LerpUnclamped(scale, Vector3.One, share);
        }, 1, seconds);
    }

    /// <summary>Destroys what was put into a place.</summary>
    public void Clear(string place)
    {
        if (FindPart(place) is not { } found)
            return;
        foreach (var thing in found.Transform.Children)
            if (thing.Get<Figure>() != null)
                thing.SceneObject.Destroy();
    }

    internal override void CopyBasics(Component source)
    {
        base.CopyBasics(source);
        _alpha = ((Figure)source)._alpha;
    }

    private SceneObject? FindPart(string name) => name.Contains('/') ? SceneObject.Child(name) : FindPart(SceneObject, name);

    private static void Fade(SceneObject at, float alpha)
    {
        foreach (var component in at.ComponentList)
            if (component is SpriteRenderer sprite)
                sprite.Color = sprite.Color.WithAlpha(alpha);
        foreach (var child in at.Transform.ChildList)
            Fade(child.SceneObject, alpha);
    }

    private static bool Show(SceneObject at, string variant, ReadOnlySpan<char> place)
    {
        var any = false;
        SceneObject? wanted = null;
        foreach (var child in at.Transform.Children)
        {
            if (child.SceneObject.Name == variant)
                wanted = child.SceneObject;
            // What it wears has a face of its own.
            if (child.Get<Figure>() == null)
                any |= Show(child.SceneObject, variant, place);
        }
        if (wanted == null)
            return any;
        foreach (var child in at.Transform.Children)
            if (IsVariantOf(place, child.SceneObject.Name))
                child.SceneObject.Active = child.SceneObject == wanted;
        return true;
    }

    private static string? Shown(SceneObject at, string place)
    {
        foreach (var child in at.Transform.Children)
        {
            if (child.SceneObject.Active && IsVariantOf(place, child.SceneObject.Name))
                return child.SceneObject.Name;
            if (child.Get<Figure>() == null && Shown(child.SceneObject, place) is { } found)
                return found;
        }
        return null;
    }

    private static SceneObject? FindPart(SceneObject at, string name)
    {
        foreach (var child in at.Transform.Children)
        {
            if (child.Get<Figure>() != null)
                continue;
            if (child.SceneObject.Name == name)
                return child.SceneObject;
            if (FindPart(child.SceneObject, name) is { } found)
                return found;
        }
        return null;
    }

    internal static bool IsVariantOf(ReadOnlySpan<char> place, string name) =>
        name.Length > place.Length && name[place.Length] == '.' && name.AsSpan().StartsWith(place, StringComparison.Ordinal);
}
