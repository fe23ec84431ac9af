namespace Movra.Online.Nakama;

/// <summary>What functions of the server answer that have nothing else to tell.</summary>
public record BasicRPCResponse_core(bool Success, string? Message);
