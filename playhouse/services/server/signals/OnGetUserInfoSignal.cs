namespace Playhouse.Services;

/// <summary>The user info was asked for. Carries null when none came.</summary>
public sealed class OnGetUserInfoSignal : ASignal<UserInfoResponse?>;
