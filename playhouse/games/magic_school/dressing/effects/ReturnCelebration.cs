using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Who comes back dressed is pleased to be seen, and the footlights run up their scale for it.</summary>
internal sealed class ReturnCelebration : Component
{
    /// <summary>Seconds until the loading screen is gone.</summary>
    private const float Pause = 0.7f;
    private const float Between = 0.09f;

    private static readonly Vector3 _head = (0, 6);

    internal TouchReaction[] _lamps = [];

    protected override void OnStart()
    {
        if (DressingEvents.instance!.Hero is { } hero && IsDressed(hero))
            Delay(() => Celebrate(hero), Pause);
    }

    private static bool IsDressed(DressingHero hero) =>
        Array.Exists(HeroClothSet.Kinds, type => hero._currentClothes.GetCloth(type)!.name != ClothName.Default);

    private void Celebrate(DressingHero hero)
    {
        hero.SceneObject.Get<HeroAnimator>()!.SetTriggerIsApplied();
        SceneObject.BurstStars(hero.Transform.Position + _head);
        for (var i = 0; i < _lamps.Length; i++)
            Delay(_lamps[i].React, i * Between);
    }
}
