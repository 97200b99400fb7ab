using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>A veil of light, behind which all animals jump to their places.</summary>
internal sealed class StartFlash : SoleComponent<StartFlash>
{
    protected override void OnWake() => PublishIfFirst();

    public void PlayAniation() => Get<Animator>()!.PlayFrom("Play", 0);
}
