using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Takes up to five vegetables at a time, and makes soup of them.</summary>
internal sealed class Pot : Component
{
    internal ClipPlayer _player = null!;
    internal SoupSurface _surface = null!;
    internal CounterCheckerDataModifier _counter = null!;
    internal ContainerHandler _container = null!;
    internal SoupContainerVisualization _soup = null!;
    internal ColorizersModifier _paint = null!;
    internal Splashes _splashes = null!;

    /// <summary>Raised with a food that has left its place for the pot.</summary>
    internal readonly SceneEvent<SceneObject> _leaping = new();

    /// <summary>Raised when soup was asked for while the pot is empty.</summary>
    internal readonly SceneEvent _missedFood = new();

    /// <summary>Raised when some of a soup is taken for the first time.</summary>
    internal readonly SceneEvent _begun = new();

    /// <summary>Distance in units from a food's middle down to the surface.</summary>
    private const float Depth = 0.3f;

    private readonly List<CafeId> _tastes = [];
    private int _expected;
    private bool _isServed;

    /// <summary>Whether vegetables are still on their way into the pot.</summary>
    public bool IsExpecting => _expected > 0;

    public bool IsEmpty => _tastes.Count == 0 && !IsExpecting;

    /// <summary>Whether there is more in it than what was served already.</summary>
    public bool HasNewSoup => NewTastes.Count > 0 || IsExpecting;

    public bool IsFull => !_counter._counterCheckerData.CheckCondition();

    /// <summary>What has fallen in since the last bowl was filled.</summary>
    public IReadOnlyList<CafeId> NewTastes => _isServed ? [] : _tastes;

    /// <summary>Place above the opening, in the world.</summary>
    public Vector2 Lid => (Vector2)_surface.Transform.Position + (0, 1);

    protected override void OnStart() => _container.ResetContainer();

    /// <summary>Lets something take the color of the soup too.</summary>
    public void Colors(IColorizer thing) => _paint._colorizers = [.. _paint._colorizers, thing];

    /// <summary>Counts a vegetable for which there is room, and which is on its way.</summary>
    public void Expect()
    {
        _expected++;
        _counter.AddNumber(1);
    }

    /// <summary>Takes something that has fallen into the pot.</summary>
    public void Take(PantryFood food)
    {
        _splashes.PlopAt((Vector2)food.Transform.Position - (0, Depth));
        if (food._taste == CafeId.Boot)
        {
            StartCoroutine(Burp(food));
            return;
        }
        _expected--;
        if (_isServed)
            _tastes.Clear();
        _isServed = false;
        _tastes.Add(food._taste);
        _surface.Take(food);
        CafeSignals.Send<SoupChannel.IngredientAddedInSoup>();
    }

    public void Gulp() => _player.Play(PotAnimations.Gulp);

    /// <summary>Answers a touch: it stirs itself, or wobbles when there is nothing to stir.</summary>
    public void Answer()
    {
        if (IsEmpty)
        {
            Wobble();
            return;
        }
        Gulp();
        _surface.Stir();
    }

    /// <summary>Reacts to a request for soup while the pot is empty.</summary>
    public void MissFood()
    {
        Wobble();
        _missedFood.Raise();
    }

    /// <summary>Sneezes, because there is pepper in the soup.</summary>
    public void Sneeze()
    {
        _player.Play(PotAnimations.Burp);
        Delay(BlowBubbles, PotAnimations.BurpTime);
    }

    /// <summary>Fills something with soup of all that is in it. There is always more of it.</summary>
    public IReadOnlyList<CafeId> Serve()
    {
        if (!_isServed)
            _begun.Raise();
        _isServed = true;
        _surface.Dissolve();
        _counter.ResetCounter();
        _counter.AddNumber(_expected);
        return [.. _tastes];
    }

    private void Wobble()
    {
        _player.Play(PotAnimations.Wobble);
        Content.Sound("knock").PlayOnce();
    }

    private void BlowBubbles()
    {
        Content.Sound("pot-burp").PlayOnce();
        _splashes.Foam();
    }

    private IEnumerator<Wait> Burp(PantryFood boot)
    {
        _player.Play(PotAnimations.Burp);
        yield return Wait.Seconds(PotAnimations.BurpTime);
        BlowBubbles();
        boot.FlyOut((-5.5f, -7), seconds: 0.9f);
    }
}
