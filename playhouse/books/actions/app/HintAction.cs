/*
 * Start shows the panel of the HUD that fits the scene, then runs a delay that completes the
 * action after its time. The panel's onHide callback clears visible and ends that delay, so a
 * panel that goes early brings no "Complete". Pause and Unpause hold the panel and the delay
 * together.
 */
using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>Shows a tooltip.</summary>
public sealed class HintAction : BaseAction
{
    private const string Tag = "wait-close";

    internal string? text;
    internal Hint.Position position;

    /// <summary>Whether its tooltip is shown.</summary>
    internal bool visible;

    internal int width;
    internal int height;
    internal int size;
    internal Color32 color;
    internal bool hasBorder;
    internal string? font;

    private Hint? hint => (scene.type is Scene.Type.Popup or Scene.Type.HUDPopup ? player.popupHud : player.hud).hint.Alive();

    protected override void ReadSettings(Table data)
    {
        // The text in the player's language wins over the record's own.
        text = data.GetTable("locales")?.GetTable(player.locale)?["text"] as string ?? data["text"] as string;
        position = data["position"] is "bottom" ? Hint.Position.Bottom : Hint.Position.Top;
        width = (int)data.GetFloat("width", 0);
        height = (int)data.GetFloat("height", 0);
        size = (int)data.GetFloat("size", 20);
        color = data.Get<Color32>("color", Color.White);
        hasBorder = data.Get("has_border", false);
        font = data["font"] as string;
    }

    public override void Start()
    {
        // Read before Show sets visible: a second Start while the panel is up only follows the
        // exit "Start" again, without a second delay.
        var isShown = visible;
        if (!isShown && hint is { } panel)
            Show(panel);
        // These relations run to their end here and may hide the panel, so visible is read again
        // before the delay starts.
        base.Start();
        if (visible && !isShown)
            Run(TweenUI.Delay(time, Complete), tags: Tag);
    }

    public override void Stop()
    {
        if (visible)
            hint?.Hide();
        // Ends the delay as well, so no "Complete" comes after "Stop".
        base.Stop();
    }

    /// <summary>The panel stays until its time is over.</summary>
    public override void StopPlaying() => TweenUI.Stop(this, Tag);

    /// <summary>The panel waits too: if it went meanwhile, the action would never complete.</summary>
    public override void Pause()
    {
        base.Pause();
        if (visible)
            TweenUI.Pause(hint);
    }

    public override void Unpause()
    {
        base.Unpause();
        if (visible)
            TweenUI.Unpause(hint);
    }

    private void Show(Hint panel)
    {
        panel.SetOptions(width, height, color, font, size, hasBorder);
        panel.Show(position, text ?? "", time, onHide: () =>
        {
            visible = false;
            StopPlaying();
        });
        visible = true;
        if (scene.IsPaused)
            TweenUI.Pause(panel);
    }
}
