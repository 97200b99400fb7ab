namespace Playhouse.Games.Cars;

/// <summary>The hill's front fades while the car is inside, and comes back behind it.</summary>
public sealed class Cave : Component
{
    internal Animator[] batAnimators = [];

    private Animator _animator = null!;

    protected override void OnWake() => _animator = Get<Animator>()!;

    public void EnterCave() => Fade(isInside: true);

    public void ExitCave() => Fade(isInside: false);

    /// <summary>The bats hang where they hung at first.</summary>
    public void RebindBatsAnimators()
    {
        foreach (var bat in batAnimators)
            bat.Alive()?.Reset();
    }

    private void Fade(bool isInside)
    {
        _animator.Set("ShouldFadeOut", isInside);
        _animator.Set("ShouldFadeIn", !isInside);
    }
}
