using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Stars that burst over a finished picture, one place after another and each time in another order.</summary>
internal sealed class PictureStars : Component
{
    /// <summary>Places of the stars, counted from the middle of the picture.</summary>
    private static readonly Vector2[] _places = [(-5, 2.4f), (-3, -2.2f), (0, 0.8f), (3.2f, -2.4f), (5, 2.2f)];

    private readonly ParticleStartDelayChanger _order = new() { _durationDelay = 0.2f };

    protected override void OnWake()
    {
        SceneObject.Add(_order);
        foreach (var place in _places)
        {
            var stars = Bursts.Stars();
            stars.Active = false;
            SceneObject.Add(stars, at: place);
            _order._particleSystems.Add(stars.Get<ParticleEmitter>()!);
        }
    }

    public void Begin()
    {
        End();
        _order.ShuffleParticles();
        _order.SetDurationDelay();
        Show(true);
    }

    /// <summary>Takes all of them away at once.</summary>
    public void End() => Show(false);

    private void Show(bool areShown)
    {
        foreach (var stars in _order._particleSystems)
            stars.SceneObject.Active = areShown;
    }
}
