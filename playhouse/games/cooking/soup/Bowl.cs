using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Shows how much soup is in a bowl, from the ladle to the last slurp.</summary>
internal sealed class Bowl : Component
{
    internal Crockery _crockery = null!;
    internal ObjectIdentifier _identifier = null!;

    /// <summary>Surface of the soup.</summary>
    internal Transform _soup = null!;
    internal ParticleEmitter _steam = null!;

    private const float SlurpTime = 1;

    /// <summary>Place of the last spoonful, counted from the rim.</summary>
    private static readonly Vector3 _bottom = (0, -0.07f);
    private static readonly Vector3 _sizeAtBottom = (0.25f, 0.4f, 1);

    private Vector3 _rim;
    private bool _isAwaiting;

    /// <summary>Whether the bowl was tapped before its soup was there.</summary>
    private bool _isCalled;

    public bool IsFull => _crockery.IsFull;

    protected override void OnWake()
    {
        _rim = _soup.LocalPosition;
        _soup.SceneObject.Active = false;
        _crockery._emptied.Add(Empty);
        _crockery._lacksMeal.Add(MissSoup);
    }

    /// <summary>Notes that soup is on the way. If the bowl is tapped meanwhile, it flies off as soon as it is full.</summary>
    public void Await() => _isAwaiting = true;

    /// <param name="seconds">Seconds in which the soup rises to the rim.</param>
    public void Fill(Pot pot, float seconds)
    {
        pot._soup.ColorizeSceneObject(SceneObject);
        var tastes = pot.Serve();
        _identifier.List([CafeId.Soup, .. tastes]);
        _soup.AddGarnish(tastes);
        _soup.SceneObject.Active = true;
        (_soup.LocalPosition, _soup.Scale) = (_rim + _bottom, _sizeAtBottom);
        _soup.ScaleTo(1, seconds);
        _soup.MoveLocalTo(_rim, seconds).OnDone(() =>
        {
            _steam.Play();
            _crockery.Offer();
            if (_isCalled)
                _crockery.FlyToGuest();
        });
    }

    private void MissSoup()
    {
        if (_isAwaiting)
            _isCalled = true;
        else
            CafeSignals.Send<SoupChannel.EmptyPlateClicked>();
    }

    private void Empty()
    {
        _steam.Stop();
        _soup.ScaleTo(_sizeAtBottom, SlurpTime);
        _soup.MoveLocalTo(_rim + _bottom, SlurpTime).OnDone(() => _soup.SceneObject.Active = false);
    }
}
