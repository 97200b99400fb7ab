/*
 * Lets a caller start a fade either way or cut it short.
 */
namespace Playhouse.Gameplay;

public interface IFadeBehaviour
{
    void FadeIn();

    void FadeOut();

    void EndFade();
}
