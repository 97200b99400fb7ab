namespace Playhouse.Games.Boats;

/// <summary>Lets something fall or fly out of a cloud: another thing each time.</summary>
public sealed class SkyGift : Component
{
    internal ParticleEmitter[] _gifts = [];

    private ParticleEmitter? _last;

    public void Give()
    {
        _last = Chance.Pick([.. _gifts.Where(gift => gift != _last)]);
        _last.Play();
    }
}
