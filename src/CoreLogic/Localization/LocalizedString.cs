using System.Text.Json;
using System.Text.Json.Serialization;

namespace Movra.Logic;

/// <summary>A term in a data asset, written there as plain text. Read it with <see cref="ToString"/> each time it is shown.</summary>
[JsonConverter(typeof(Converter))]
public readonly record struct LocalizedString(string Term)
{
    public override string ToString() => string.IsNullOrEmpty(Term) ? "" : Term.GetTranslation();

    sealed class Converter : JsonConverter<LocalizedString>
    {
        public override LocalizedString Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            new(reader.GetString() ?? "");

        public override void Write(Utf8JsonWriter writer, LocalizedString value, JsonSerializerOptions options) =>
            writer.WriteStringValue(value.Term);
    }
}
