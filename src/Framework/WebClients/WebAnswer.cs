using System.Text;

namespace Movra.Managers;

/// <summary>What came of a request.</summary>
/// <param name="Error">Why there is no answer; null when there is one.</param>
public sealed record WebAnswer(byte[] Body, string? Error = null)
{
    public string Text => Encoding.UTF8.GetString(Body).TrimStart('\uFEFF');
}
