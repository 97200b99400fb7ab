using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Plays the reader's scene again from its beginning.</summary>
public sealed class ResetSceneAction : BaseAction
{
    private const float Moment = 0.001f;

    /// <summary>All else that happens in this frame comes first.</summary>
    public override void Start() => TweenUI.Delay(Moment, player.ResetScene).Start(this);
}
