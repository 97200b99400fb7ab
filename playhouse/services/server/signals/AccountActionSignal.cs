namespace Playhouse.Services;

/// <summary>The outcome of something that was done with an account.</summary>
public sealed class AccountActionSignal<T> : ASignal<AccountActionType, GenericResponse<T>>;
