using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Feeding;

/// <summary>Shows which fruit it would like, and keeps what hops into it.</summary>
internal sealed class Basket : Component
{
    internal Wish _wish = null!;
    internal SceneObject[] _places = [];

    private readonly List<SceneObject> _offered = [];
    private readonly List<SceneObject> _taken = [];
    private int _kind;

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

    public void Rest() => _wish.Hide();

    /// <summary>Makes room for a fruit that is about to hop into it.</summary>
    public void Take(SceneObject fruit)
    {
        fruit.SetParent(_places[_taken.Count]);
        _offered.Remove(fruit);
        _taken.Add(fruit);
    }

    /// <summary>It has landed.</summary>
    public void Catch()
    {
        Get<Tickles>()!.Answer();
        SceneObject.Parent!.BurstStars(Transform.Position);
    }

    public void Empty()
    {
        foreach (var fruit in _taken)
            fruit.Get<SpawnableObject>()!.ResetToDefault();
        _taken.Clear();
    }
}
