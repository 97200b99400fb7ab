namespace Playhouse.Books;

/// <summary>The actions that books know, by the names in their records.</summary>
internal static class ActionKinds
{
    private static readonly Dictionary<string, Func<BaseAction>> _all = new()
    {
        ["Sequence"] = () => new SequenceAction(),
        ["Random"] = () => new RandomAction(),
        ["Condition"] = () => new ConditionAction(),
        ["Counter"] = () => new CounterAction(),
        ["Timer"] = () => new TimerAction(),
        ["Dispatcher"] = () => new DispatcherAction(),
        ["Sender"] = () => new SenderAction(),
        ["Tunnel"] = () => new TunnelAction(),
        ["Scenario"] = () => new ScenarioAction(),
        ["Group"] = () => new GroupAction(),
        ["ReceiverMessage"] = () => new MessageReceiverAction(),
        ["SendMessage"] = () => new SendMessageAction(),

        ["ChangeLanguage"] = () => new ChangeLocaleAction(),

        ["TapTween"] = () => new TapAction(),
    };

    /// <summary>Null for a name that there isn't.</summary>
    public static BaseAction? Make(string type) => _all.GetValueOrDefault(type)?.Invoke();
}
