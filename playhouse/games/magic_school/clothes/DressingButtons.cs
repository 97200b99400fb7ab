namespace Playhouse.Games.MagicSchool;

/// <summary>The arrows beside a ring of clothes, which binds them itself.</summary>
public sealed class DressingButtons : Component
{
    internal Button buttonLeft = null!;
    internal Button buttonRight = null!;

    public void EnableButtons() => buttonLeft.Enabled = buttonRight.Enabled = true;

    /// <summary>They look as before, but do nothing.</summary>
    public void DisableButtons() => buttonLeft.Enabled = buttonRight.Enabled = false;
}
