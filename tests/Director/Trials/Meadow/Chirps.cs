using Stage;

namespace Director.Trials;

/// <summary>A bird that nobody sees sings now and then.</summary>
internal sealed class Chirps : Component
{
    internal SoundClip _song = null!;
    internal float _pause = 9;

    protected internal override void OnStart() => StartCoroutine(Sing());

    private IEnumerator<Wait> Sing()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(_pause * 0.5f, _pause * 1.5f));
            _song.PlayOnce(Chance.Range(0.15f, 0.35f));
        }
    }
}
