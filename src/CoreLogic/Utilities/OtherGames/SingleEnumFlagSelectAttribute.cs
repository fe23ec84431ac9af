using Movra.Platform;

namespace Movra.Logic;

/// <summary>Tells the editing tools to offer the flags of an enumeration one at a time.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SingleEnumFlagSelectAttribute : Attribute
{
    Type? enumType;

    public bool IsValid { get; private set; }

    public Type? EnumType
    {
        get => enumType;
        set
        {
            if (value == null)
                DevConsole.LogWarning($"{GetType().Name}: EnumType cannot be null");
            else if (!value.IsEnum)
                DevConsole.LogWarning($"{GetType().Name}: EnumType is {value.Name} this is not an enum");
            else
            {
                enumType = value;
                IsValid = true;
            }
        }
    }
}
