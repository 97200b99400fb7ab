namespace Playhouse.Shell;

/// <summary>Writes what a game weighs, each time that its text is shown.</summary>
public abstract class BaseSettingGameSizeTextSetter : Component
{
    internal Label _gameSizeText = null!;

    protected sealed override void OnWake() => OnAwake();

    protected sealed override void OnEnable() => OnSetTextTheGameSize(_gameSizeText);

    protected virtual void OnAwake() { }

    protected abstract void OnSetTextTheGameSize(Label text);
}
