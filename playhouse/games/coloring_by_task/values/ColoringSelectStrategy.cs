using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Chooses a way to play, for this and later visits.</summary>
internal sealed class ColoringSelectStrategy : Component, IAction
{
    internal int _selectedStrategy;
    internal PrefsKeySelector _strategyIdKey = PrefsKeyData.Strategy;

    public int SelectedStrategy => _selectedStrategy;

    public void DoAction() => _strategyIdKey.Save(_selectedStrategy);
}
