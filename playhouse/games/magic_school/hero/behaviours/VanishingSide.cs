namespace Playhouse.Games.MagicSchool;

/// <summary>Leads to another state where the raccoon has no room to its right.</summary>
public sealed class VanishingSide : StateBehaviour
{
    internal NameId _other;

    public override void OnEnter(Animator animator)
    {
        if (Camera.Main is { } camera && animator.Transform.Position.X > camera.Transform.Position.X)
            animator.Play(_other, blend: 0);
    }
}
