using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Shows the juice in a glass, from the spout to the last sip.</summary>
internal sealed class Glass : Component
{
    internal Crockery _crockery = null!;
    internal ObjectIdentifier _identifier = null!;
    internal JuiceLevel _level = null!;
    internal JuiceStream _stream = null!;
    internal GlassFill _fill = null!;
    internal Transform _middle = null!;

    /// <summary>Seconds in which the guest empties the glass.</summary>
    private const float SipTime = 1.2f;

    public bool IsFull => _crockery.IsFull;

    protected override void OnWake()
    {
        _fill._colorSetted.Add(_fill.Fill);
        _fill._glassFilled.Add(_crockery.Offer);
        _crockery._emptied.Add(() => _level.GoTo(0, SipTime));
    }

    /// <summary>Fills with juice from the spout.</summary>
    public void Pour(Material? juice, IEnumerable<CafeId> tastes)
    {
        _identifier.List([CafeId.Juice, .. tastes]);
        _stream.Flow(juice, Blender.PourTime);
    }

    /// <summary>Stops answering touches, since the juice would miss a glass that wobbles.</summary>
    public void StandStill() => _crockery._touch.Enabled = false;
}
