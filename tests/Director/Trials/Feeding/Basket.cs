using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Feeding;

/// <summary>
/// Shows which fruit it would like, and keeps a picture of what hops into it, so that the fruit can come to the stall again. Once it
/// is full, the new ones lie over the old.
/// </summary>
internal sealed class Basket : Component
{
    internal Wish _wish = null!;
    internal SceneObject[] _places = [];

    private readonly List<SceneObject> _offered = [];
    private readonly List<SceneObject> _coming = [];
    private int _taken;
    private int _kind;

    public bool IsFull => _taken >= _places.Length;

    /// <summary>The first on the stall that it would like.</summary>
    public SceneObject? Next
    {
        get
        {
            foreach (var fruit in _offered)
                if (fruit.Get<ObjectIdentifier>()!.Identifiers[0] == _kind)
                    return fruit;
            return null;
        }
    }

    public void Offer(SceneObject fruit) => _offered.Add(fruit);

    public void Ask(BaseGameplayData task)
    {
        _kind = task.GetVisualizationData<ChoiceGameplayData>()!.Right.SelectedIdentifiers[0];
        _wish.Show(Next!);
    }

    /// <summary>Makes room for a fruit that is about to hop into it.</summary>
    public void Take(SceneObject fruit)
    {
        // It may still be on its way to the stall.
        Tweens.Finish(fruit.Transform);
        fruit.SetParent(_places[_taken++ % _places.Length]);
        _offered.Remove(fruit);
        _coming.Add(fruit);
    }

    /// <summary>It has landed.</summary>
    public void Catch(SceneObject fruit)
    {
        var place = fruit.Parent!;
        Clear(place);
        var picture = fruit.GetBelow<Figure>()!;
        place.Add(Figure.Make(picture.Data!, picture.Transform.Scale.X)).Name = "Kept";
        _coming.Remove(fruit);
        fruit.Get<SpawnableObject>()!.ResetToDefault();
        Get<TouchReaction>()!.React();
        SceneObject.Parent!.BurstStars(Transform.Position);
    }

    /// <summary>All fruit goes back to where it comes from.</summary>
    public void Empty()
    {
        Array.ForEach(_places, Clear);
        foreach (var fruit in (SceneObject[])[.. _offered, .. _coming])
        {
            Tweens.Kill(fruit.Transform);
            fruit.Get<SpawnableObject>()!.ResetToDefault();
        }
        _offered.Clear();
        _coming.Clear();
        _taken = 0;
    }

    /// <summary>Lets all that lies on the stall hop there out of it.</summary>
    public void PourOut()
    {
        foreach (var (i, fruit) in _offered.Index())
        {
            Tweens.Finish(fruit.Transform);
            var home = fruit.Transform.Position;
            fruit.Transform.Position = _places[i].Transform.Position;
            fruit.Transform.JumpTo(home, height: 1.5f, count: 1, seconds: 0.7f).Delay(i * 0.06f);
        }
    }

    private static void Clear(SceneObject place) => place.Child("Kept")?.Destroy();
}
